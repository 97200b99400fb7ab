namespace Playhouse.Games.MagicSchool;

/// <summary>Where the raccoon flies into its trigger, the sky takes other colors.</summary>
public sealed class TrackPieceSkyColor : Component, ITriggerEnter
{
    internal SkyColorGradient _colorGradient = new();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsMagicSchool.tagPlayer)
            FlightEvents.instance!.UpdateSkyColor.Raise(_colorGradient);
    }
}
