/*
 * Keeps a snapshot of a transform tree: names, local placement, sprite settings and sorting. The
 * constructor walks down the source tree and makes one node for each transform. Create walks the
 * nodes the same way and adds new scene objects below a given parent, as often as it is called.
 * RemoveByName thins out the snapshot, so it affects only what is created afterwards.
 */
namespace Playhouse.Games.Boats;

/// <summary>Remembers a tree of pictures, to build it again elsewhere.</summary>
public sealed class Decor
{
    private readonly DecorTransform _dtransform;
    private readonly DecorRenderer? _drenderer;
    private readonly DecorSorting _dsorting;
    private readonly List<Decor> _children = [];

    public Decor(Transform from)
    {
        name = from.SceneObject.Name;
        _dtransform = new DecorTransform(from.LocalPosition, from.LocalRotation, from.Scale);
        // Without a sprite renderer the field stays null, and the node serves only as a parent
        // that places its children.
        if (from.Get<SpriteRenderer>() is { } picture)
            _drenderer = new DecorRenderer(
                picture.Sprite, picture.Color, picture.FlipX, picture.FlipY, picture.Mode, picture.Size, picture.Order);
        _dsorting = new DecorSorting(from.Get<SortingGroup>()?.Order);
        foreach (var child in from.Children)
            _children.Add(new Decor(child));
    }

    public string name { get; set; }

    /// <summary>Builds the pictures below a parent, without those parts that are locked.</summary>
    public Transform Create(Transform parent)
    {
        var copy = parent.SceneObject.Add(name);
        copy.Transform.LocalPosition = _dtransform._localPos;
        copy.Transform.LocalRotation = _dtransform._localRot;
        copy.Transform.Scale = _dtransform._localSca;
        // A renderer that had no sprite when it was remembered is left out of the copy as well.
        if (_drenderer is { _sprite: not null } picture)
            copy.Add(new SpriteRenderer
            {
                Sprite = picture._sprite,
                Color = picture._color,
                FlipX = picture._flipX,
                FlipY = picture._flipY,
                Mode = picture._dmode,
                Size = picture._dsize,
                Order = picture._order,
            });
        if (_dsorting._order is { } order)
            copy.Add(new SortingGroup { Order = order });
        // A locked child is skipped with everything below it. The name of the node on which Create
        // is called isn't checked.
        foreach (var child in _children)
            if (child.name != ConstantsBoat.lockObject)
                child.Create(copy.Transform);
        return copy.Transform;
    }

    /// <summary>Forgets all parts of this name.</summary>
    public void RemoveByName(string value)
    {
        // Matching children go with their whole subtrees, so only the remaining ones need
        // searching. This node itself stays, even if it has that name.
        _children.RemoveAll(child => child.name == value);
        foreach (var child in _children)
            child.RemoveByName(value);
    }

    private readonly record struct DecorTransform(Vector3 _localPos, Quaternion _localRot, Vector3 _localSca);

    private readonly record struct DecorRenderer(
        Sprite? _sprite, Color _color, bool _flipX, bool _flipY, SpriteMode _dmode, Vector2 _dsize, int _order);

    /// <summary>
    /// Null means that there was no sorting group, which differs from a group of order 0.
    /// </summary>
    private readonly record struct DecorSorting(int? _order);
}
