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

    private Routine? _coloring;

    protected override void OnWake() => Build();

    protected override void OnQuit() => _changeMaterial?.SetColor(_color, _initColor);

    public void ActivateStars()
    {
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
        _coloring?.Stop();
        if (_changeMaterial != null && SceneObject.ActiveInTree)
            _coloring = StartRoutine(Fade(_changeMaterial, color, isShown));
    }

    private IEnumerator<Wait> Fade(Material material, Color color, bool isShown)
    {
        var start = material.GetColor(_color);
        for (var elapsed = 0f; elapsed < _transition;)
        {
            elapsed += Clock.FrameTime;
            material.SetColor(_color, Color.Lerp(start, color, elapsed / _transition));
            yield return Wait.NextFrame;
        }
        SetActive(isShown);
    }

    private void SetActive(bool isShown)
    {
        foreach (var piece in _pieces)
            piece.Active = isShown;
    }
}
