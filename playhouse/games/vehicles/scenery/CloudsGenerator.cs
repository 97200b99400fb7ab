namespace Playhouse.Games.Vehicles;

/// <summary>Clouds that drift by. One that the camera has left behind comes in again on the other side.</summary>
public sealed class CloudsGenerator : Component
{
    internal Transform[] clouds = [];

    /// <summary>Units a second, along each cloud's own x.</summary>
    internal float speed = -4;

    /// <summary>How far from the camera a cloud may be, to either side.</summary>
    internal float cloudsSpawnRangeX;
    internal bool initializeOnStart;

    protected override void OnStart()
    {
        if (initializeOnStart)
            Initialize();
    }

    public void Initialize() => StartCoroutine(Drift(Camera.Main?.Transform));

    private IEnumerator<Wait> Drift(Transform? camera)
    {
        while (camera.Alive() != null)
        {
            yield return Wait.EndOfFrame;
            foreach (var cloud in clouds)
            {
                var ahead = cloud.Position.X - camera!.Position.X;
                if (MathF.Abs(ahead) > cloudsSpawnRangeX)
                    cloud.Position = cloud.Position with { X = camera.Position.X - MathF.CopySign(cloudsSpawnRangeX, ahead) };
                cloud.Position += cloud.Right * (speed * Clock.FrameTime);
            }
        }
    }
}
