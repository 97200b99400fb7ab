/*
 * Fades all stars through the colour of one shared material and switches the strip's pieces on and
 * off. ActivateStars shows the pieces at once and lets them brighten, while DeactivateStars keeps
 * them active until its fade is done.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The stars of the night, which come and go together.</summary>
public sealed class PoolingStars : SceneryStrip
{
    internal float _transition = 3;

    /// <summary>Shared by all stars. Without it they never go.</summary>
    internal Material? _changeMaterial;

    private static readonly NameId _color = "_Color";
    private static readonly Color _initColor = Color.White;
    private static readonly Color _toColor = Color.White.WithAlpha(0);

    private Tween? _coloring;

    protected override void OnWake() => Build();

    protected override void OnQuit() => _changeMaterial?.SetColor(_color, _initColor);

    public void ActivateStars()
    {
        // Without pieces there is no fade, and the sound stays silent too.
        if (_pieces.Length == 0)
            return;
        FadeTo(_initColor, isShown: true);
        Get<Sound>()?.PlaySound();
        SetActive(true);
    }

    public void DeactivateStars()
    {
        if (_pieces.Length > 0)
            FadeTo(_toColor, isShown: false);
    }

    private void FadeTo(Color color, bool isShown)
    {
        // A fade still under way is ended first, so that two don't drive the same colour towards
        // different ends.
        _coloring?.Kill();
        _coloring = _changeMaterial?.ColorTo(_color, color, _transition).Ease(Ease.Linear).BoundTo(this).OnDone(() => SetActive(isShown));
    }

    private void SetActive(bool isShown)
    {
        foreach (var piece in _pieces)
            piece.Active = isShown;
    }
}
