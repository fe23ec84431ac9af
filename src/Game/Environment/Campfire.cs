using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The fire in the middle of the camp. Its firewood decides how large it burns and how far it lights the clearing.</summary>
public sealed class Campfire : Component
{
    const int MostFirewood = Logic.Firewood.MAX_LEVEL, Frames = 12;
    const float FramesPerSecond = 10, HeightOfLight = 0.75f;
    const float SmallestReach = 2.3f, ReachOfALog = 0.42f;
    const float ChangeTime = 0.8f;
    const int SparksOfALog = 7;
    const float SoftestCrackle = 0.3f;

    /// <summary>Without wood there are but embers; with more the fire grows broader rather than higher, or it would hide the cards.</summary>
    static readonly Vector3 SmallestFlame = new(0.42f, 0.38f, 1), FlameOfALog = new(0.063f, 0.054f, 0);

    readonly Sprite[] _frames = [.. Enumerable.Range(1, Frames).Select(frame => Sprites.Get($"Board/Flame{frame}"))];
    float _burning = Logic.Firewood.DEFAULT_LEVEL, _printed = -1;
    int _frame;
    SoundSource _crackle = null!;

    public MeshRenderer Flame { get; set; } = null!;
    public ParticleSource Sparks { get; set; } = null!;

    /// <summary>How loud the fire crackles when it burns its highest.</summary>
    public float Loudness { get; set; } = 1;

    /// <summary>The ground that the fire lights.</summary>
    public Backdrop Ground { get; set; } = null!;

    /// <summary>The level that the fire has or is on its way to.</summary>
    public int Firewood { get; private set; } = Logic.Firewood.DEFAULT_LEVEL;

    /// <summary>By which part of itself the fire flares up for a moment; below 0 it ducks.</summary>
    public float Flaring { get; set; }

    /// <summary>How far the light reaches now, in units of the board.</summary>
    public float Reach => SmallestReach + Burning * ReachOfALog;

    /// <summary>The firewood that the fire looks like.</summary>
    float Burning => _burning * (1 + Flaring);

    /// <summary>Lets the fire grow or sink to a level of firewood.</summary>
    public void SetFirewood(int level, bool atOnce = false)
    {
        Tweens.Kill(this);
        var target = Firewood = Math.Clamp(level, 0, MostFirewood);
        if (atOnce)
        {
            _burning = target;
            return;
        }
        // New wood flares up before it burns evenly.
        if (target > _burning)
            Sparks.Burst((int)(target - _burning + 1) * SparksOfALog);
        Tween.To(() => _burning, value => _burning = value, target, ChangeTime, this)
            .Ease(target > _burning ? Eases.OutBack : Eases.InOutSine);
    }

    protected override void OnStarted()
    {
        _crackle = Owner.Add<SoundSource>(it => (it.Clip, it.Loops) = (Sounds.Get("music/loop-fire"), true));
        _crackle.Play();
    }

    protected override void OnUpdate()
    {
        _crackle.Volume = Loudness * (SoftestCrackle + (1 - SoftestCrackle) * _burning / MostFirewood);
        Flame.Transform.LocalScale = SmallestFlame + Burning * FlameOfALog;
        Sparks.Rate = 1 + _burning;
        Material.Common["fire"] = new Vector4(Transform.Position + Vector3.UnitY * HeightOfLight, Reach);

        var frame = (int)(Time.Now * FramesPerSecond) % Frames;
        if (frame == _frame)
            return;
        _frame = frame;
        Flame.Material.Pictures["image"] = _frames[frame];
        // The light moves over the ground from print to print, as the flame does.
        if (_printed != Burning)
            Ground.Refresh();
        _printed = Burning;
    }
}
