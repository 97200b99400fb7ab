namespace Playhouse.Games.Cars;

/// <summary>Lets the driver's last pose tell when to take the photo.</summary>
public sealed class TakePhoto : Component
{
    public void TakeHeroPhoto() => EndOfRace.instance?.MakePhoto();
}
