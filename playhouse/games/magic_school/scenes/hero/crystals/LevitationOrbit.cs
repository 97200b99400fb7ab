/*
 * Spreads the direct children of its object evenly over a flat ellipse and moves them on together
 * in each late frame.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Leads what hangs on its object round the raccoon, behind it and before it.</summary>
public sealed class LevitationOrbit : Component
{
    internal Vector2 _radius = (3.3f, 0.7f);
    internal float _secondsPerRound = 2.6f;

    private float _share;

    protected override void OnLateFrame()
    {
        // The remainder keeps the share of a round in 0 to 1.
        _share = (_share + Clock.FrameTime / _secondsPerRound) % 1;
        var stars = Transform.Children;
        for (var i = 0; i < stars.Count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (_share + (float)i / stars.Count));
            var wave = MathF.Sin(MathF.Tau * 2 * i / stars.Count);
            stars[i].LocalPosition = (_radius.X * cos, _radius.Y * sin + 0.3f * wave);
            stars[i].Angle = 20 * wave + 30 * cos;
            // Upper means farther: sin 1 gives scale 0.7 and behind, sin -1 gives 1.3 and in
            // front.
            stars[i].Scale = Vector3.One * (1 - 0.3f * sin);
            stars[i].Get<SpriteRenderer>()!.Order = sin > 0 ? CrystalProps.Behind : CrystalProps.InFront;
        }
    }
}
