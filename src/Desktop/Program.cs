using Movra.Desktop;
using Movra.Platform;

if (!GameWindow.HasDisplay)
{
    DevConsole.LogError("Emberline needs a display: neither DISPLAY nor WAYLAND_DISPLAY is set.");
    return 1;
}

using var window = new GameWindow();
window.Run();
return 0;
