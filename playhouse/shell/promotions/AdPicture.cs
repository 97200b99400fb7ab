namespace Playhouse.Shell;

/// <summary>
/// A picture of a promoted app. Publishers make them of any size: it is scaled down to its parent's rectangle, in its own proportions.
/// </summary>
public sealed class AdPicture : RawImage
{
    /// <summary>It is also scaled up when it is smaller.</summary>
    internal bool _grows;

    private string? _file;

    protected override void OnDestroy() => Texture?.Dispose();

    /// <summary>Takes the place of the one before as soon as a worker has read it.</summary>
    public async Task Show(string? file)
    {
        _file = file;
        var room = SceneObject.Parent!.Rect.Size;
        var texture = await LoadTextureFromCache.GetTextureByWorker(file, room);
        if (this.Alive() == null || file != _file)
        {
            texture?.Dispose();
            return;
        }
        Texture?.Dispose();
        Texture = texture;
        if (texture == null)
            return;
        var scale = MathF.Min(room.X / texture.Width, room.Y / texture.Height);
        Rect.Size = new Vector2(texture.Width, texture.Height) * (_grows ? scale : MathF.Min(scale, 1));
    }
}
