using System.Collections;
using Movra.Runtime;

namespace Movra.Game.Players;

/// <summary>What a hand is going to do with its device, one thing after the other. Each takes some frames.</summary>
public sealed class Gestures(SceneObject table)
{
    readonly Queue<IEnumerator> _waiting = [];
    Routine? _making;

    public bool AreOver => _making is not { Ended: false };

    public void Add(IEnumerator gesture)
    {
        _waiting.Enqueue(gesture);
        if (AreOver)
            _making = Routines.Run(MakeAll(), linkedTo: table);
    }

    /// <summary>Leaves out the rest, which would make no sense after something that can't be done.</summary>
    public void GiveUp()
    {
        _waiting.Clear();
        _making?.Stop();
    }

    IEnumerator MakeAll()
    {
        while (_waiting.TryDequeue(out var gesture))
            yield return gesture;
    }
}
