namespace Playhouse.Games.Boats;

/// <summary>Fills the sky of the whole way with a few clouds: those that leave the picture come again ahead of the boat.</summary>
public sealed class PoolingClouds : Component
{
    /// <summary>Makes a cloud, which has an <see cref="ObjectView"/>.</summary>
    internal Template _cloudTemplate = null!;
    internal int count = 5;
    internal Vector2 intervalMinMax = (1, 2);
    internal float verticalOffsetMax = 1;
    internal Vector2 randomScaling = (1, 1);

    /// <summary>How far from the camera a cloud begins, as a share of the view's width and its own.</summary>
    internal float spawnOffset = 0.7f;

    private const float ShownAlpha = 0.9f;
    private const float FadeSeconds = 2;

    private SceneObject[] _clouds = [];
    private SpriteRenderer[] _cloudSprites = [];
    private Tween?[] _tweeners = [];
    private Vector3 _defScale;
    private float _cameraInitPosX;
    private float _lastPositionX;

    /// <summary>How far the camera goes before the next cloud.</summary>
    private float _delta;

    /// <summary>The camera's x, seen from the pool, when the last cloud came.</summary>
    private float _viewPos;
    private float _direction = 1;
    private bool _generating = true;

    private float NextInterval => Chance.Range(intervalMinMax.X, intervalMinMax.Y);

    protected override void OnWake()
    {
        _cameraInitPosX = BoatsManager.ViewerX;
        _delta = NextInterval;
        _clouds = new SceneObject[count];
        _tweeners = new Tween?[count];
        for (var i = 0; i < count; i++)
        {
            var cloud = _clouds[i] = _cloudTemplate.Make(SceneObject);
            cloud.Get<ObjectView>()?.CallWhenOut.Add(() => cloud.Active = false);
            if (i == 0)
                _defScale = cloud.Transform.Scale;
        }
        _cloudSprites = [.. _clouds.Select(cloud => cloud.Get<SpriteRenderer>()!)];
        FillSky();
    }

    protected override void OnFrame()
    {
        if (!_generating)
            return;
        var offset = BoatsManager.ViewerX - Transform.Position.X;
        var way = _cameraInitPosX - offset;
        if (MathF.Abs(way - _lastPositionX) <= _delta)
            return;
        _direction = _viewPos < offset ? 1 : -1;
        _viewPos = offset;
        _lastPositionX = way;
        _delta = NextInterval;
        Spawn();
    }

    /// <param name="value">New clouds come.</param>
    /// <param name="isFading">Those that are there appear, or vanish.</param>
    public void Active(bool value, bool isFading)
    {
        _generating = value;
        if (value && isFading && !Array.Exists(_clouds, cloud => cloud.Active))
            FillSky();
        for (var i = 0; i < _clouds.Length; i++)
        {
            _tweeners[i]?.Kill();
            if (!isFading)
                continue;
            var cloud = _clouds[i];
            _tweeners[i] = _cloudSprites[i].FadeTo(value ? ShownAlpha : 0, FadeSeconds);
            if (!value)
                _tweeners[i]!.Done = () => cloud.Active = false;
        }
    }

    private void FillSky()
    {
        var x = BoatsManager.ViewerX - ObjectView.viewWidth / 2;
        foreach (var cloud in _clouds)
        {
            x += NextInterval;
            Place(cloud, x);
            cloud.Active = true;
        }
    }

    private void Spawn()
    {
        if (Array.Find(_clouds, cloud => !cloud.Active) is not { } free)
            return;
        var width = free.Get<ObjectView>()?.width ?? 0;
        Place(free, BoatsManager.ViewerX + (ObjectView.viewWidth + width) * spawnOffset * _direction);
        free.Active = true;
    }

    private void Place(SceneObject cloud, float x)
    {
        cloud.Transform.SetPositionXY(x, Transform.Position.Y + Chance.Range(-verticalOffsetMax, verticalOffsetMax));
        cloud.Transform.Scale = _defScale * Chance.Range(randomScaling.X, randomScaling.Y);
    }
}
