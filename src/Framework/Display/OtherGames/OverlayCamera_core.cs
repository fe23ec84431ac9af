using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Gives all shaders a picture of what a second camera sees, half as fine as the window.</summary>
public sealed class OverlayCamera_core : Component
{
    const float Fineness = 0.5f;

    RenderTarget _picture;

    /// <summary>Draws the picture and nothing else, so it is switched off for the window.</summary>
    public Camera thisCamera { get; set; } = null!;

    /// <summary>A camera without perspective, whose view the picture shares.</summary>
    public Camera? cameraToFollow { get; set; }

    /// <summary>The name of the picture in shaders.</summary>
    public string globalCutoffTextureName { get; set; } = "_GlobalOverlayTex";

    protected override void OnEnabled()
    {
        thisCamera.Enabled = false;
        Renderer.Preparing += Draw;
        CreatePicture();
    }

    protected override void OnDisabled()
    {
        Renderer.Preparing -= Draw;
        Material.CommonTextures.Remove(globalCutoffTextureName);
        Devices.Graphics.DeleteTarget(_picture);
        _picture = default;
    }

    protected override void OnLateUpdate()
    {
        if (cameraToFollow is { FieldOfView: 0 } followed)
            (thisCamera.FieldOfView, thisCamera.Height) = (0, followed.Height);
    }

    void CreatePicture()
    {
        var (width, height) = Devices.Graphics.Size;
        var size = ((int)(width * Fineness), (int)(height * Fineness));
        if ((_picture.Width, _picture.Height) == size)
            return;
        Devices.Graphics.DeleteTarget(_picture);
        _picture = Devices.Graphics.CreateTarget(size.Item1, size.Item2, withDepth: true);
        Material.CommonTextures[globalCutoffTextureName] = _picture.Texture;
    }

    void Draw()
    {
        CreatePicture();
        thisCamera.DrawInto(_picture);
    }
}
