using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Photographs what happens on the way. The picture stays.</summary>
public sealed class Photograph : PhotoScreen<Photograph>
{
    /// <param name="delay">Seconds until it is taken.</param>
    public void ShowPhoto(float delay)
    {
        _onShowEvent.Raise();
        this.Timeout(delay, () =>
        {
            TakePicture();
            BringCard();
        });
    }
}
