namespace Playhouse.Books;

/// <summary>What brushes have painted on the pictures of a scene. It stays as long as that is seen, also while its page turns.</summary>
internal sealed class BrushLayers : Component
{
    private readonly Dictionary<Texture, Bitmap> _layers = [];
    private bool _isOver;

    public static BrushLayers Of(Scene scene) => scene.Get<BrushLayers>() ?? scene.SceneObject.Add<BrushLayers>();

    /// <summary>The layer over a picture, half as fine and white until somebody paints on it.</summary>
    public Bitmap Over(Texture picture)
    {
        if (_isOver)
            Clear();
        if (_layers.TryGetValue(picture, out var layer))
            return layer;
        var (width, height) = (Math.Max(picture.Width / 2, 1), Math.Max(picture.Height / 2, 1));
        layer = new Bitmap(width, height) { Name = $"paint on {picture.Name}", IsOpaque = true };
        layer.Fill(Color.White);
        _layers.Add(picture, layer);
        return layer;
    }

    /// <summary>Null where no brush can paint.</summary>
    public Bitmap? Find(Texture? picture) => picture == null ? null : _layers.GetValueOrDefault(picture);

    /// <summary>The next one who asks for a layer gets a white one.</summary>
    public void End() => _isOver = true;

    protected override void OnDisable() => Clear();

    private void Clear()
    {
        foreach (var layer in _layers.Values)
            layer.Dispose();
        _layers.Clear();
        _isOver = false;
    }
}
