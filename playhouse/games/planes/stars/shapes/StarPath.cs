using System.Runtime.InteropServices;
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>
/// Leads through a figure: dots run from star to star, the next one beckons, a line of light stays where the plane has been, and the
/// shape of the picture lights up bit by bit.
/// </summary>
public sealed class StarPath : Component
{
    // Of the animators of its stars.
    public const string IsNext = "IsNext";
    public const string No = "No";

    /// <summary>The stars in their order.</summary>
    internal StarIdentify[] _stars = [];
    internal LineRenderer _dots = null!;
    internal LineRenderer _light = null!;
    internal Figure _picture = null!;

    /// <summary>The soft shape that promises the picture.</summary>
    internal SpriteRenderer _shape = null!;

    /// <summary>The sound of stars that shake their heads.</summary>
    internal SoundClip? _wrong;
    internal readonly SceneEvent _isWhole = new();

    /// <summary>The alpha of the shape before the last star.</summary>
    private const float MaxAlpha = 0.8f;

    private const float FadeSeconds = 0.5f;
    private const float RevealSeconds = 0.15f;

    /// <summary>The distance between two points of the line, in units.</summary>
    private const float Step = 0.2f;

    /// <summary>Seconds between two of these sounds, although the plane may touch many stars at once.</summary>
    private const float QuietSeconds = 1.5f;

    private readonly List<Vector3> _way = [];
    private Vector3[] _places = [];
    private float _minAlpha;
    private float _wrongTime = -QuietSeconds;
    private Tween? _fade;

    protected override void OnWake()
    {
        _minAlpha = _shape.Color.A;
        _places = [.. _stars.Select(static star => star.Transform.LocalPosition)];
        foreach (var star in _stars)
        {
            star._collected.Add(() => Collect(star._starIndex));
            star._isNotNext.Add(() => Refuse(star));
        }
    }

    protected override void OnEnable()
    {
        _fade?.Kill();
        _picture.Alpha = 0;
        _shape.Color = _shape.Color.WithAlpha(_minAlpha);
        _dots.Enabled = _light.Enabled = _shape.Enabled = true;
        _light.Points.Clear();
        Beckon(0);
    }

    protected override void OnDisable() => _dots.Enabled = _light.Enabled = _shape.Enabled = false;

    /// <param name="count">Of stars that are collected now.</param>
    private void Collect(int count)
    {
        _way.Clear();
        for (var i = 0; i < count; i++)
            _way.Add(_places[i]);
        _light.Points.Clear();
        LineSmoother.SmoothLine(CollectionsMarshal.AsSpan(_way), Step, _light.Points);
        var isWhole = count == _stars.Length;
        _fade?.Kill();
        _fade = isWhole
            ? _picture.FadeTo(1, RevealSeconds)
            : _shape.FadeTo(Calc.Lerp(_minAlpha, MaxAlpha, (float)count / _stars.Length), FadeSeconds);
        if (isWhole)
            _isWhole.Raise();
        else
            Beckon(count);
    }

    private void Beckon(int next)
    {
        for (var i = 0; i < _stars.Length; i++)
            _stars[i].SceneObject.GetBelow<Animator>(Search.All)?.Set(IsNext, i == next);
    }

    private void Refuse(StarIdentify star)
    {
        star.SceneObject.GetBelow<Animator>(Search.All)?.PlayFrom(No, 0, blend: 0.06f);
        if (Clock.Time - _wrongTime < QuietSeconds)
            return;
        _wrongTime = Clock.Time;
        _wrong?.PlayOnce();
    }
}
