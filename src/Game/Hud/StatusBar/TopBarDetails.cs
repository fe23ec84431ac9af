using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed class CreatureDeckDetailsView : BaseTopBarDetailsView
{
    internal Label _deckTitleLabel = null!, _deckCountLabel = null!, _summonTitleLabel = null!, _summonCountLabel = null!;
    internal Label _descriptionLabel = null!;

    public void Show(int deckCount, int summonCardsLeft)
    {
        (_deckTitleLabel.Words, _deckCountLabel.Text) = (Texts.Game.CardsLeft, $"{deckCount}");
        (_summonTitleLabel.Words, _summonCountLabel.Text) = (Texts.Game.SummonCardsLeft, $"{summonCardsLeft}");
        _descriptionLabel.Words = Texts.Game.CardsLeft_Desc;
        Show();
    }
}

public sealed class HordeDetailsView : BaseTopBarDetailsView
{
    internal Label _hordeTitleLabel = null!, _hordeCountLabel = null!;

    public void Show(int hordeCount)
    {
        (_hordeTitleLabel.Words, _hordeCountLabel.Text) = (Texts.Game.HordeSize, $"{hordeCount}");
        Show();
    }
}

public sealed class NextDurodadodiDetailsView : BaseTopBarDetailsView
{
    internal Label _debugLabel = null!, _countTitleLabel = null!, _countLabel = null!, _descriptionLabel = null!;
    internal AdversityCardView _card = null!;

    /// <param name="card">None after the last boss has come.</param>
    public void Show(IAdversityCard? card, CreatureCardVisualDataSet creatureCardsVisualDataSet)
    {
        _debugLabel.Words = card != null ? Texts.Game.NextDurodadodi : Texts.Game.NoBossLeft;
        _card.Owner.Parent!.Parent!.SetActive(card != null);
        Show();
        if (card != null)
            _card.ShowFaceUp(card, creatureCardsVisualDataSet);
    }

    /// <summary>How many bosses a summons can still call, this one included.</summary>
    public void SetCount(int count)
    {
        (_countTitleLabel.Words, _countLabel.Text) = (Texts.Game.BossesLeft, $"{count}");
        _descriptionLabel.Words = Texts.Game.BossesLeft_Desc;
    }
}

public sealed class FirewoodDetailsView : BaseTopBarDetailsView
{
    internal FirewoodView _firewoodView = null!;
    internal Label _descriptionLabel = null!;

    public void Show(IFirewood firewood)
    {
        _firewoodView.Set(firewood.Level, firewood.Range, firewood.RangeModifiers, withAnimation: false);
        _descriptionLabel.Words = Texts.Game.NamedValue(Texts.Game.Reveal, firewood.Range);
        Show();
    }
}
