namespace Playhouse.Games.Shapes;

/// <summary>Keeps the place of a piece and its distance from an edge of the picture in step, whichever of the two changes.</summary>
public sealed class HoleEditor : Component
{
    // Squared.
    private const float Tolerance = 1e-10f;

    internal SpriteRenderer? mSprite;
    public string SizeId = "";
    public string ColorId = "";
    public string FormId = "";
    public string SpeedId = "";
    public EntityDirection Direction;
    public EntityAnchor Anchor = EntityAnchor.Center;
    public Vector2 AnchorPosition;

    private readonly AnchorPositions _anchors = new();
    private Vector3 _lastPosition;
    private Vector2 _lastAnchorPosition;
    private float _scale = 1;

    public float Scale
    {
        get => _scale;
        set
        {
            _scale = value;
            Transform.Scale = (value, value, 1);
        }
    }

    /// <summary>The scale that it has at this moment.</summary>
    public float LocalScale => Transform.Scale.X;

    /// <summary>The picture's color; white without a picture.</summary>
    public Color Color
    {
        get => mSprite?.Color ?? Color.White;
        set => mSprite?.Color = value;
    }

    protected override void OnEnable() => UpdateAnchorPositions();

    protected override void OnFrame()
    {
        var position = Transform.Position;
        if ((position - _lastPosition).LengthSquared >= Tolerance)
        {
            _lastPosition = position;
            _lastAnchorPosition = AnchorPosition = GetAnchorPosition(Anchor, position);
        }
        if ((AnchorPosition - _lastAnchorPosition).LengthSquared < Tolerance)
            return;
        _lastAnchorPosition = AnchorPosition;
        _lastPosition = Transform.Position = GetWorldPosition(Anchor, AnchorPosition);
    }

    /// <summary>The way from the anchor to a place in the world.</summary>
    public Vector2 GetAnchorPosition(EntityAnchor anchor, Vector2 worldPosition) => worldPosition - _anchors[anchor];

    public Vector2 GetWorldPosition(EntityAnchor anchor, Vector2 position) => position + _anchors[anchor];

    public void UpdateAnchorPositions() => _anchors.Update();
}
