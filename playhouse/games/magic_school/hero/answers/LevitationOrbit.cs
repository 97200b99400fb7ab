/*
 * Moves the child sprites along a flat ellipse, evenly spaced, by one shared phase that each late
 * frame advances. The children are gathered once in OnStart, and each needs a SpriteRenderer.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Leads what hangs on its object round the raccoon, behind it and before it.</summary>
public sealed class LevitationOrbit : Component
{
    internal Vector2 _radius = (3.3f, 0.7f);
    internal float _secondsPerRound = 2.6f;

    private SpriteRenderer[] _stars = [];
    private float _share;

    protected override void OnStart() => _stars = [.. Transform.Children.Select(static star => star.Get<SpriteRenderer>()!)];

    protected override void OnLateFrame()
    {
        // The remainder keeps the phase from 0 up to 1, so a round joins the next without a jump.
        _share = (_share + Clock.FrameTime / _secondsPerRound) % 1;
        for (var i = 0; i < _stars.Length; i++)
        {
            var star = _stars[i].Transform;
            var (sin, cos) = MathF.SinCos(MathF.Tau * (_share + (float)i / _stars.Length));
            // Depends on the star's index alone, so each star keeps its own constant offset in
            // height and tilt.
            var wave = MathF.Sin(MathF.Tau * 2 * i / _stars.Length);
            star.LocalPosition = (_radius.X * cos, _radius.Y * sin + 0.3f * wave);
            star.Angle = 20 * wave + 30 * cos;
            // The upper half of the ellipse is the far one: at sin 1 a star has scale 0.7 and is
            // drawn behind, at sin -1 it has 1.3 and is in front.
            star.Scale = Vector3.One * (1 - 0.3f * sin);
            _stars[i].Order = sin > 0 ? CrystalProps.Behind : CrystalProps.InFront;
        }
    }
}
