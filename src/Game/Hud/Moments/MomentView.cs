using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// The great moments of a game: a boss comes, a boss falls, the last night begins. The fire ducks or flares up, and a band across the board
/// names what happens. Any press goes on at once.
/// </summary>
public sealed partial class MomentView : Component
{
    /// <summary>Seconds that the band needs to open, and to close.</summary>
    const float Opening = 0.16f;

    /// <summary>Seconds that a defeated boss still stands, and that it needs to fall.</summary>
    const float Stagger = 0.3f, Fall = 0.4f;

    /// <summary>What the fire does, from nothing.</summary>
    const float Ducks = -0.75f, FlaresUp = 0.6f;

    SceneObject _band = null!;
    Label _title = null!, _line = null!;
    Image[] _strips = [];
    ParticleSource _embers = null!;
    AdversityCardView _card = null!;
    TweenSequence? _playing;
    int _begun;

    public bool IsPlaying => _playing is { IsPlaying: true };

    /// <summary>The card comes before the fire, and then takes the place where it stands in the line.</summary>
    /// <param name="from">None when it rises from its place.</param>
    /// <param name="summons">What called the boss burns meanwhile.</param>
    public IAnimationSequenceElement_core GetArrival(CreatureCardView3D boss, Vector3? from, CreatureCardView3D? summons) =>
        Element(() =>
        {
            const float flight = 0.65f, stay = 0.75f, landing = 0.15f, landed = flight + stay + landing;
            const float towardsMiddle = 0.25f; // else the nearer card would reach under the party's panel
            var place = boss.Transform.Position;
            var aside = Camera.Main is { } camera ? camera.Transform.Position.X - place.X : 0;
            var before = place + new Vector3(aside * towardsMiddle, 0.55f, -1.8f);
            boss.Layer = 1;
            boss.Transform.Position = from ?? place;
            boss.Refresh();
            var moment = Begin(boss.Card.CardVisualData!.Name, Texts.Game.BossComes, Ducks, flight - 0.15f, landed);
            moment.Insert(0, Move(boss, before, flight).Ease(Eases.InOutCubic));
            if (summons != null)
                moment.Insert(0, summons.Card.Burn(flight));
            moment.Insert(flight + stay, Move(boss, place, landing).Ease(Eases.InCubic).OnComplete(() =>
            {
                boss.Layer = 0;
                Strike(place, 48);
            }));
            return moment;
        });

    /// <summary>The card is struck out like any other, but falls on its back before it burns.</summary>
    public IAnimationSequenceElement_core GetFall(CreatureCardView3D boss)
    {
        var sequence = new AnimationSequence_core(boss.GetDefeatedAnimation(Stagger + Fall, "SOUND_BOSS_FALLS"));
        sequence.AddAfterPreviousASEOnAnimationStart(GetTumble(boss));
        return sequence;
    }

    IAnimationSequenceElement_core GetTumble(CreatureCardView3D boss) => Element(() =>
    {
        const float silence = 0.55f;
        var moment = Begin(boss.Card.CardVisualData!.Name, Texts.Game.BossFalls, FlaresUp, Stagger, Stagger + Fall + silence);
        moment.Insert(Stagger, Tween.Value(CreatureCardView3D.LeaningBack, 86, Fall, angle => boss.Leaning = angle, boss)
            .Ease(Eases.InQuad).OnComplete(() => Strike(boss.Transform.Position, 90)));
        return moment;
    });

    /// <param name="horde">How many creatures come back.</param>
    public IAnimationSequenceElement_core GetLastNight(int horde) => Element(() =>
    {
        const float silence = 0.25f, length = 1.8f;
        var line = horde == 0 ? Texts.Game.LastNight_Desc
            : $"{Texts.Game.LastNight_Desc}{LocalizationHelper_core.Space}{Texts.Game.NamedValue(Texts.Game.HordeSize, horde)}";
        return Begin(Texts.Game.LastNight, line, Ducks, silence, silence + length);
    });

    /// <summary>A card that lies nowhere on the board is shown for a moment, and struck out.</summary>
    public IAnimationSequenceElement_core GetStrike(CreatureCard creature, CreatureCardVisualDataSet visualData)
    {
        const float appearing = 0.3f, stay = 0.6f;
        var sequence = new AnimationSequence_core(new EmptyASE_core(_ =>
        {
            _card.Place.Owner.SetActive(true);
            _card.ShowFaceUp(creature, visualData);
        }));
        sequence.AddAfterPreviousASEOnFinished(Fade(0, 1));
        sequence.AddAfterPreviousASEOnFinished(_card.GetDefeatedAnimation(), stay);
        sequence.AddAfterPreviousASEOnAnimationStart(Fade(1, 0), stay);
        sequence.OnASEFinished += _ => _card.Place.Owner.SetActive(false);
        return sequence;

        IAnimationSequenceElement_core Fade(float from, float to) => ASECreator_core.Create(() =>
            Tween.Value(from, to, appearing, alpha => _card.MainCanvasGroup.Alpha = alpha, _card))!;
    }

    protected override void OnUpdate()
    {
        // The press that led here is not one of impatience.
        if (IsPlaying && Time.Frame > _begun && Runtime.Controllers.All.Any(controller => controller.Buttons.AnyWentDown))
            _playing!.Complete();
    }

    /// <summary>The fire outlives the table: it burns evenly again, also when the game is left in the middle of a moment.</summary>
    protected override void OnDestroyed() => Scenes.FindAll<Campfire>().FirstOrDefault()?.Flaring = 0;

    static IAnimationSequenceElement_core Element(DOTweenSequenceDelegate maker) => ASECreator_core.Create(maker)!;

    static Tween Move(CreatureCardView3D card, Vector3 place, float seconds) =>
        Tween.To(() => card.Transform.Position, value => card.Transform.Position = value, place, seconds, card);

    /// <summary>A time line on which the fire does something at once, and the band stands open between two moments.</summary>
    TweenSequence Begin(Text title, Text line, float fire, float from, float until)
    {
        foreach (var strip in _strips)
            strip.Sprite = Sprites.Get(fire < 0 ? "Gameplay/BossStrip" : "Gameplay/NameStrip");
        (_title.Words, _line.Words, _begun) = (MenuLook.InCapitals(title), line, Time.Frame);
        _playing = new TweenSequence(this);
        _playing.Insert(0, Blow(0, fire));
        _playing.Insert(from, Open(0, 1).Ease(Eases.OutBack).OnStart(() => _band.SetActive(true)));
        _playing.Insert(until, Blow(fire, 0).Ease(Eases.OutBack));
        _playing.Insert(until + Opening, Open(1, 0).OnComplete(() => _band.SetActive(false)));
        return _playing;
    }

    Tween Open(float start, float end) =>
        Tween.Value(start, end, Opening, share => _band.Transform.LocalScale = new Vector3(1, share, 1), _band);

    Tween Blow(float start, float end)
    {
        const float seconds = 0.3f;
        var fire = Scenes.FindAll<Campfire>().FirstOrDefault();
        return Tween.Value(start, end, seconds, share => fire?.Flaring = share, this);
    }

    void Strike(Vector3 place, int embers)
    {
        CameraShake.Play();
        _embers.Transform.Position = place;
        _embers.Burst(embers);
    }
}
