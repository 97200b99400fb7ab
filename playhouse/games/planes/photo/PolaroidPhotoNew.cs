namespace Playhouse.Games.Planes;

/// <summary>Photographs the plane when its scene says so, as sharply as the screen shows it.</summary>
public sealed class PolaroidPhotoNew : Polaroid
{
    internal SpriteRenderer _imageSprite = null!;

    /// <summary>The height of the screen is so many times that of the picture.</summary>
    internal int _zoom = 2;

    private protected override SpriteRenderer Paper => _imageSprite;

    protected override void OnDisable() => ResetPolaroidPhoto();

    public void TakePolaroidPhoto() => TakePhoto((int)Screen.Height / _zoom);

    public void ResetPolaroidPhoto() => Forget();
}
