namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class BundleManager
{
    public void Update() { }

    public void UploadAll() { }
}
