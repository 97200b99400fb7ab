namespace Playhouse.Core;

/// <summary>Draws the layers of a landscape along when its own object moves, the far ones less than the near ones.</summary>
public sealed class ContentScroller : Component
{
    internal ContentData[] contentDatas = [];

    private float _initPositionX;

    protected override void OnStart() => _initPositionX = Transform.Position.X;

    /// <summary>
    /// One step after the object, for each frame of its movement. A layer comes to rest at c / (1 - c) of the object's way, c being
    /// its coefficient: 0.2 makes it a quarter, 0.5 all of it.
    /// </summary>
    public void Move()
    {
        var way = Transform.Position.X - _initPositionX;
        foreach (var layer in contentDatas)
            layer.Content.SetLocalPositionX((way + layer.Content.LocalPosition.X) * layer.LeftCoefficient);
    }

    public sealed class ContentData
    {
        internal Transform _content = null!;
        internal float _lerpCoefficient;

        public Transform Content => _content;

        public float LeftCoefficient => _lerpCoefficient;
    }
}
