using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What an adventurer can do in the camp, and how fit they are.</summary>
public sealed class CampAbilityView : Component
{
    Label _detailsText = null!;
    AbilityCardDetailsRowView _slots = null!;

    internal RectTransform TextPlace => _detailsText.Rect;

    public static CampAbilityView Build(SceneObject parent) => parent.Add<CampAbilityView>(view =>
    {
        view._detailsText = Ui.Text(parent, "", 21).Shrinking(14, wrap: true).At(0, 14, 470, 97);
        view._slots = AbilityCardDetailsRowView.Build(parent).At(494, 28, 270, 68);
    });

    public void Setup(AdventurerVisualData data) => _detailsText.Words =
        (Text)$"<color={ColorsHelper.HighlightColorHEX}><b>{data.LocalizedCampActionTitle}</b></color>  {data.LocalizedCampActionDescription}";

    public void Refresh(IReadOnlyList<AbilityCard> equipped, AbilityCardVisualDataSet visualData) => _slots.Refresh(equipped, visualData);
}
