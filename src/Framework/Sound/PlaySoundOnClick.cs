using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Lets an element be heard when it is clicked.</summary>
public sealed class PlaySoundOnClick : Component
{
    /// <summary>The place of the sound in the table of <see cref="SoundType_core"/>.</summary>
    public int SoundId { get; set; }
    public bool SilentButton { get; set; }

    /// <summary>Listens to the element again, for those who have cleared its listeners.</summary>
    public void RefreshListener()
    {
        var detector = Owner.GetOrAdd<UIOnClickEventDetector>();
        detector.OnClick -= OnClick;
        detector.OnClick += OnClick;
    }

    public void OnClick(SceneObject clicked)
    {
        if (Enabled && !SilentButton && clicked == Owner)
            FxSingleton_core.Instance.PlayFx(SoundId);
    }

    protected override void OnCreated() => RefreshListener();
}
