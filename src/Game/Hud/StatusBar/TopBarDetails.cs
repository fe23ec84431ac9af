using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed class CreatureDeckDetailsView : BaseTopBarDetailsView
{
    internal Label _deckTitleLabel = null!, _deckCountLabel = null!, _summonTitleLabel = null!, _summonCountLabel = null!;

    public void Show(int deckCount, int summonCardsLeft)
    {
        (_deckTitleLabel.Text, _deckCountLabel.Text) = (ScriptLocalization.Game.LKey_CardsLeft, $"{deckCount}");
        (_summonTitleLabel.Text, _summonCountLabel.Text) = (ScriptLocalization.Game.LKey_SummonCardsLeft, $"{summonCardsLeft}");
        Show();
    }
}

public sealed class HordeDetailsView : BaseTopBarDetailsView
{
    internal Label _hordeTitleLabel = null!, _hordeCountLabel = null!;

    public void Show(int hordeCount)
    {
        (_hordeTitleLabel.Text, _hordeCountLabel.Text) = (ScriptLocalization.Game.LKey_HordeSize, $"{hordeCount}");
        Show();
    }
}

public sealed class NextDurodadodiDetailsView : BaseTopBarDetailsView
{
    internal Label _debugLabel = null!, _countTitleLabel = null!, _countLabel = null!, _descriptionLabel = null!;
    internal SceneObject _card = null!;

    public void Show(IAdversityCard card, CreatureCardVisualDataSet creatureCardsVisualDataSet)
    {
        _card.Find("Face")?.DestroyNow();
        CardFace.AddCreature(_card, GameStatusPresenter.FaceOf(card.Id));
        _debugLabel.Text = ScriptLocalization.Game.LKey_NextDurodadodi;
        Show();
    }

    /// <summary>How many bosses a summons can still call, this one included.</summary>
    public void SetCount(int count)
    {
        (_countTitleLabel.Text, _countLabel.Text) = (ScriptLocalization.Game.LKey_BossesLeft, $"{count}");
        _descriptionLabel.Text = ScriptLocalization.Game.LKey_BossesLeft_Desc;
    }
}

public sealed class FirewoodDetailsView : BaseTopBarDetailsView
{
    internal FirewoodView _firewoodView = null!;
    internal Label _descriptionLabel = null!;

    public void Show(IFirewood firewood)
    {
        _firewoodView.Set(firewood.Level, firewood.Range, firewood.RangeModifiers, withAnimation: false);
        _descriptionLabel.Text = $"{ScriptLocalization.Game.LKey_Reveal} {firewood.Range}";
        Show();
    }
}
