using Movra.Logic.Cards;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

public delegate void SelectedCardViewInUIAction(DEBUG_CardViewInUI card);

/// <summary>The name of a card in a list to choose from.</summary>
public sealed class DEBUG_CardViewInUI : Component
{
    const float Height = 26;

    Label text = null!;
    Image glow = null!;
    UIOnClickEventDetector clickDetector = null!;
    bool _isSelected;

    public event SelectedCardViewInUIAction? EventSelectedCardViewInUI;

    /// <summary>None for a summon card.</summary>
    public CreatureCardVisualData? CardVisualData { get; private set; }
    public IAdversityCard? AdversityCard { get; private set; }

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            _isSelected = value;
            Refresh();
        }
    }

    public static DEBUG_CardViewInUI Build(SceneObject list)
    {
        var entry = Ui.Node(list, "Card").Sized(height: Height);
        entry.Add<Image>(image => image.Colour = Colours.Clear);
        return entry.Add<DEBUG_CardViewInUI>(it =>
        {
            it.glow = Ui.Plate(entry, "FrameChosen", 8);
            it.glow.CatchesPointer = false;
            it.text = Ui.Text(entry, "", 15);
            it.text.Rect.Fill(8, 0, 4, 0);
            it.clickDetector = entry.Add<UIOnClickEventDetector>();
        });
    }

    public void Setup(IAdversityCard? adversityCard, CreatureCardVisualDataSet visualDataSet, bool isSelected)
    {
        CardVisualData = adversityCard is CreatureCard ? visualDataSet.GetCreatureCardVisualData(adversityCard.Id) : null;
        AdversityCard = adversityCard;
        IsSelected = isSelected;
    }

    protected override void OnEnabled() => clickDetector.OnClick += OnClick;
    protected override void OnDisabled() => clickDetector.OnClick -= OnClick;

    void OnClick(SceneObject clicked) => EventSelectedCardViewInUI?.Invoke(this);

    public void Refresh()
    {
        text.Words = CardVisualData?.Name ?? "EMPTY SLOT";
        glow.Owner.SetActive(_isSelected);
    }
}
