namespace Playhouse.Games.Planes;

/// <summary>The sun goes along with the camera. While the plane climbs it shrinks and sets, and is gone before stars come out.</summary>
internal sealed class SettingSun : Component
{
    internal Transform _camera = null!;

    private const float Ahead = 88;
    private const float Noon = 40;
    private const float Evening = 8;

    // Heights of the camera between which it sets.
    private const float Sets = 22;
    private const float Gone = 54;

    protected override void OnLateFrame()
    {
        var share = Calc.InverseLerp(Sets, Gone, _camera.Position.Y);
        Transform.Position = (_camera.Position.X + Ahead, Calc.Lerp(Noon, Evening, share), Transform.Position.Z);
        // Never quite nothing, which no finger could be measured against.
        var size = MathF.Max(0.001f, 1 - Calc.SmoothStep(share));
        Transform.Scale = (size, size, 1);
    }
}
