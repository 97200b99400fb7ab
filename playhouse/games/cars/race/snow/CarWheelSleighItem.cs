namespace Playhouse.Games.Cars;

/// <summary>What a wheel has got to leave a track.</summary>
internal sealed record CarWheelSleighItem(
    SleighTrack track, SleighDirection direction, SleighOnGround onGround, SceneObject front, SceneObject back)
{
    public void Destroy()
    {
        track.DestroyComponent();
        direction.DestroyComponent();
        onGround.DestroyComponent();
        front.Destroy();
        back.Destroy();
    }
}
