using System.Numerics;
using Movra.Desktop;
using Movra.Platform;
using Movra.Runtime;

if (!GameWindow.HasDisplay)
{
    DevConsole.LogError("Emberline needs a display: neither DISPLAY nor WAYLAND_DISPLAY is set.");
    return 1;
}

using var window = new GameWindow();
window.Run(() =>
{
    Devices.Graphics.Begin(null, new Vector4(0.055f, 0.051f, 0.086f, 1));
    return true;
});
return 0;
