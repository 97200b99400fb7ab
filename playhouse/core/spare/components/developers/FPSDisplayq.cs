/*
 * Smooths the unscaled frame time and writes it, with its reciprocal as frames a second, to a
 * label that exists from enabling to disabling.
 */
using System.Globalization;

namespace Playhouse.Core;

/// <summary>Shows over everything how long a frame takes.</summary>
public sealed class FPSDisplayq : Component
{
    private Label _label = null!;
    private float deltaTime;

    protected override void OnEnable() => _label = DeveloperOverlay.AddLabel((0, 0), Screen.Height * 6 / 100, new Color(0, 0, 0.5f));

    protected override void OnFrame()
    {
        // Closes a tenth of the gap each frame: from 0, steady frames of 20 ms give 2, then 3.8.
        deltaTime += (Clock.UnscaledFrameTime - deltaTime) * 0.1f;
        Span<char> text = stackalloc char[40];
        (deltaTime * 1000).TryFormat(text, out var length, "0.0 ms", CultureInfo.InvariantCulture);
        (1 / deltaTime).TryFormat(text[length..], out var more, " (0. fps)", CultureInfo.InvariantCulture);
        _label.SetText(text[..(length + more)]);
    }

    protected override void OnDisable() => _label.SceneObject.Destroy();
}
