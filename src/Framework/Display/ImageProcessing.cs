namespace Movra.Managers;

public static class ImageProcessing
{
    /// <summary>Eight digits for a colour tag. Each component is 0 to 1.</summary>
    public static string RGB2Hex(float red, float green, float blue, float alpha)
    {
        return Digits(red) + Digits(green) + Digits(blue) + Digits(alpha);

        static string Digits(float component) => ((int)(component * 255)).ToString("X2");
    }
}
