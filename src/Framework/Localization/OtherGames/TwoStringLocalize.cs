using System.Numerics;
using Movra.Managers;

namespace Movra.ControllersAndViews;

/// <summary>Two texts in one label, the second in a colour of its own.</summary>
public class TwoStringLocalize : Localize
{
    public string secondKey = "";
    public Vector4 secondStringColor;

    public void SetKey(string firstKey, string secondKey)
    {
        this.secondKey = secondKey;
        SetKey(firstKey);
    }

    public override void OnLocalize()
    {
        TakeKeyFromLabel();
        if (key.Length > 0)
            Show($"{TextOf(key)}<color=#{ImageProcessing.RGB2Hex(secondStringColor)}> {TextOf(secondKey)}</color>");
    }
}
