/*
 * Takes one picture when a collider with a PlaneHitTrigger enters, and ignores later ones until
 * the SpawnedObjectBase beside it resets.
 */
namespace Playhouse.Games.Planes;

/// <summary>Photographs the plane that flies into it.</summary>
public sealed class PolaroidPhoto : Polaroid, ITriggerEnter
{
    internal SpriteRenderer imageSprite = null!;

    private const int _screenShotResolution = 256;

    private protected override SpriteRenderer Paper => imageSprite;

    protected override void OnStart() => ListenUntilDestroyed(Get<SpawnedObjectBase>()?.OnReset, Reset);

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<PlaneHitTrigger>() != null)
            TakePhoto(_screenShotResolution);
    }

    /// <summary>
    /// Forget drops the picture and also permits the next one.
    /// </summary>
    private void Reset(SpawnedObjectBase thing) => Forget();
}
