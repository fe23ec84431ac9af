using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Makes room for the menu: marks what is put away while it is open, or where that stands instead.</summary>
public sealed class BehindTheMenu : Component
{
    static bool _isOpen;

    /// <summary>How far it moves to the side; without a way it is put away.</summary>
    public float? Way { get; set; }

    public static bool IsOpen
    {
        set
        {
            if (_isOpen == value)
                return;
            _isOpen = value;
            foreach (var thing in Scenes.FindAll<BehindTheMenu>(inactive: true))
                thing.Move(value);
        }
    }

    void Move(bool isOpen)
    {
        if (Way is { } way)
            Transform.LocalPosition += new System.Numerics.Vector3(isOpen ? way : -way, 0, 0);
        else
            Owner.SetActive(!isOpen);
    }
}
