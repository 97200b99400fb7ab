/*
 * Fades the lines by tween and leaves the stars to the animators, which are told through one bool.
 * OnWake collects both from the objects below and makes the lines clear; until then the lists are
 * empty and a fade changes nothing.
 */
namespace Playhouse.Games.Vehicles;

/// <summary>A constellation whose lines appear slowly, and whose stars begin to twinkle.</summary>
public class ConstellationFade : Component
{
    internal float fadeInTime = 5;
    internal float fadeOutTime = 2;

    /// <summary>How clearly its lines are seen, from 0 to 1.</summary>
    internal float shownAlpha = 0.15f;

    /// <summary>
    /// Must match the parameter in Constellation.MakeMachine, where false leads out of Hidden and
    /// true leads to Disappears.
    /// </summary>
    private static readonly NameId _shouldDisappear = "ShouldDisappear";

    private IReadOnlyList<LineRenderer> _connections = [];
    private IReadOnlyList<Animator> _animators = [];
    private Tween?[] _tweeners = [];

    protected override void OnWake()
    {
        _connections = SceneObject.GetAllBelow<LineRenderer>(Search.All);
        _animators = SceneObject.GetAllBelow<Animator>(Search.All);
        _tweeners = new Tween?[_connections.Count];
        foreach (var line in _connections)
            line.Color = Color.White.WithAlpha(0);
    }

    public void ConstellationFadeIn() => Fade(shownAlpha, fadeInTime, disappears: false);

    public void ConstellationFadeOut() => Fade(0, fadeOutTime, disappears: true);

    private void Fade(float alpha, float seconds, bool disappears)
    {
        for (var i = 0; i < _connections.Count; i++)
        {
            // Stops a fade in that is still running, so that it doesn't pull against the fade out
            // on the same line.
            _tweeners[i]?.Kill();
            _tweeners[i] = _connections[i].FadeTo(alpha, seconds);
        }
        foreach (var animator in _animators)
            animator.Set(_shouldDisappear, disappears);
    }
}
