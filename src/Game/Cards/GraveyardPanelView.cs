using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public delegate void DurodadodiToggleSetAction(bool isOn);

/// <summary>The switch between all cards of the graveyard and those of the kind that is asked for.</summary>
public sealed class GraveyardPanelView : Component
{
    static readonly Vector4 ActiveColor = Colours.White, InactiveColor = new(0.6f, 0.6f, 0.6f, 1);

    public event DurodadodiToggleSetAction? EventDurodadodiToggleClickedAction;

    FadeHelper? _mainFadeHelper, _emptyViewFadeHelper;
    bool _showHUD, _isFilterOn;
    int _allCount, _filteredCreaturesCount;
    TagType _tagToFilter;

    public GraveyardToggle FilterToggle { get; set; } = null!;
    public Label AllLabel { get; set; } = null!;
    public Label AllCountLabel { get; set; } = null!;
    public Label FilteredLabel { get; set; } = null!;
    public Label FilteredCountLabel { get; set; } = null!;
    public Label EmptyLabel { get; set; } = null!;
    public CanvasGroup MainCanvasGroup { get; set; } = null!;
    public CanvasGroup EmptyViewCanvasGroup { get; set; } = null!;

    public bool IsActive => _showHUD;

    /// <summary>The kind that can be filtered; without one there is no switch.</summary>
    public TagType TagToFilter
    {
        set
        {
            _tagToFilter = value;
            Refresh();
        }
    }

    public bool IsFilterOn
    {
        get => _isFilterOn;
        set
        {
            _isFilterOn = value;
            Refresh();
        }
    }

    public static GraveyardPanelView Build(SceneObject parent)
    {
        const float width = 420, height = 48, top = 66;
        GraveyardPanelView panel = null!;
        var thing = Ui.Node(parent, "Graveyard");
        var main = Ui.Node(thing, "Kinds").OnPlate("Panel");
        main.Rect.Place(0.5f, 1, 0, -top, width, height);
        var row = Ui.Row(main, spacing: 12, padding: new Padding(14, 4));
        var (all, allCount) = Side(alignment: 1);
        var toggle = GraveyardToggle.Build(row, () => panel.OnToggleClicked());
        var (filtered, filteredCount) = Side(alignment: 0);
        GamepadButtonIcon.Build(main, ActionType.NextTab, alwaysVisible: true, height: 0);
        var empty = Ui.Node(thing, "Empty").OnPlate("Panel");
        empty.Rect.Place(0.5f, 1, 0, -top - height - 8, width, 1.5f * height);
        var emptyLabel = Ui.Text(empty, "", new TextStyle { Size = 24, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.5f });
        return panel = thing.Add<GraveyardPanelView>(it =>
        {
            (it.FilterToggle, it.EmptyLabel) = (toggle, emptyLabel);
            (it.AllLabel, it.AllCountLabel, it.FilteredLabel, it.FilteredCountLabel) = (all, allCount, filtered, filteredCount);
            (it.MainCanvasGroup, it.EmptyViewCanvasGroup) = (main.Add<CanvasGroup>(), empty.Add<CanvasGroup>(group => group.BlocksPointer = false));
        });

        // The switch stays in the middle, whatever the words.
        (Label Name, Label Count) Side(float alignment)
        {
            var side = Ui.Row(row, spacing: 6).Growing();
            side.Get<HorizontalGroup>()!.Alignment = new Vector2(alignment, 0.5f);
            return (Ui.Text(side, "", 22), Ui.Text(side, "", 22));
        }
    }

    public void SetCardCounts(int allCount, int durodadodiCount)
    {
        if ((_allCount, _filteredCreaturesCount) == (allCount, durodadodiCount))
            return;
        (_allCount, _filteredCreaturesCount) = (allCount, durodadodiCount);
        Refresh();
    }

    public void SetActive(bool active)
    {
        _showHUD = active;
        RefreshVisibility();
    }

    public void OnToggleClicked()
    {
        _isFilterOn = !FilterToggle.isOn;
        EventDurodadodiToggleClickedAction?.Invoke(_isFilterOn);
        Refresh();
    }

    protected override void OnCreated()
    {
        _mainFadeHelper = new(MainCanvasGroup, MainCanvasGroup.Owner, AnimationConsts.GraveyardPanelFadeDuration);
        _emptyViewFadeHelper = new(EmptyViewCanvasGroup, EmptyViewCanvasGroup.Owner, AnimationConsts.GraveyardPanelFadeDuration);
        Refresh();
    }

    void Refresh()
    {
        FilterToggle.isOn = _isFilterOn;
        AllLabel.Colour = AllCountLabel.Colour = _isFilterOn ? InactiveColor : ActiveColor;
        FilteredLabel.Colour = FilteredCountLabel.Colour = _isFilterOn ? ActiveColor : InactiveColor;
        AllLabel.Words = Texts.Game.All;
        AllCountLabel.Text = $"({_allCount})";
        if (_tagToFilter != TagType.NoType)
        {
            FilteredLabel.Words = NameOfTag;
            FilteredCountLabel.Text = $"({_filteredCreaturesCount})";
        }
        if (ShownCount <= 0)
            EmptyLabel.Words = _isFilterOn ? $"{Texts.Game.GraveyardNoFilteredCards}\n{NameOfTag}" : Texts.Game.GraveyardEmpty;
        RefreshVisibility();
    }

    int ShownCount => _isFilterOn ? _filteredCreaturesCount : _allCount;
    Text NameOfTag => LocalizationHelper.GetCreatureTagTranslation(_tagToFilter);

    void RefreshVisibility()
    {
        _mainFadeHelper?.SetActive(_showHUD && _tagToFilter != TagType.NoType);
        _emptyViewFadeHelper?.SetActive(_showHUD && ShownCount == 0);
    }
}
