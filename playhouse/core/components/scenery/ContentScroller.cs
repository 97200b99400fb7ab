namespace Playhouse.Core;

/// <summary>Draws the layers of a landscape along when its own object moves, the far ones less than the near ones.</summary>
public sealed class ContentScroller : Component
{
    internal ContentData[] contentDatas = [];

    /// <summary>How far a layer is taken back for each unit of the way, times its coefficient, when its place is restored.</summary>
    internal float leftCoefficientClamper = 1.65f;

    private float _initPositionX;

    /// <summary>Whether <see cref="_initPositionX"/> counts, or layers were put back to an earlier place.</summary>
    private bool _isInitial;

    public int ContentLength => contentDatas.Length;

    protected override void OnWake() => ListenUntilDestroyed(Scenes.Loaded, OnMove);

    protected override void OnStart() => Begin();

    /// <summary>Moves the layers once, when the scene is loaded.</summary>
    public void OnMove(Scene scene)
    {
        Scenes.Loaded.Remove(OnMove);
        Move();
    }

    /// <summary>
    /// One step after the object, for each frame of its movement. A layer comes to rest at c / (1 - c) of the object's way, c being
    /// its coefficient: 0.2 makes it a quarter, 0.5 all of it.
    /// </summary>
    public void Move()
    {
        if (!_isInitial)
            Begin();
        var way = Transform.Position.X - _initPositionX;
        foreach (var layer in contentDatas)
            layer.Content.SetLocalPositionX((way + layer.Content.LocalPosition.X) * layer.LeftCoefficient);
    }

    public float GetPositionXById(int id) => contentDatas[id].Content.LocalPosition.X;

    /// <summary>Puts a layer back to where it was.</summary>
    /// <param name="changedDistance">The way that its object has made since then.</param>
    public void SetContentPosition(int id, float xPosition, float changedDistance)
    {
        _isInitial = true;
        var layer = contentDatas[id];
        layer.Content.SetLocalPositionX(xPosition - layer.LeftCoefficient * leftCoefficientClamper * changedDistance);
    }

    private void Begin() => (_initPositionX, _isInitial) = (Transform.Position.X, true);

    public sealed class ContentData
    {
        internal Transform _content = null!;
        internal float _lerpCoefficient;

        public Transform Content => _content;

        public float LeftCoefficient => _lerpCoefficient;
    }
}
