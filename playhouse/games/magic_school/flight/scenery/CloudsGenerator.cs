namespace Playhouse.Games.MagicSchool;

/// <summary>Clouds that drift by without end, whether the raccoon flies or not.</summary>
public sealed class CloudsGenerator : AcceleratingObject
{
    /// <summary>
    /// A cloud that is this far behind the camera comes again as far ahead of it. So it must be more than half of what is seen at the
    /// greatest depth, and half a cloud.
    /// </summary>
    internal float _cloudsSpawnRangeX = 24;

    /// <summary>Between which depths the clouds lie. Far ones seem slow.</summary>
    internal Vector2 minMaxPositionZ = (1, 6);
    internal Transform[] _clouds = [];

    private Transform _cameraTransform = null!;

    public CloudsGenerator()
    {
        _defaultSpeed = 1;
        _acceleratedSpeed = 2;
    }

    protected override void OnStart()
    {
        base.OnStart();
        _cameraTransform = MSMainCamera.instance!.cameraTransform;
        foreach (var cloud in _clouds)
            cloud.Position = cloud.Position.WithZ(Chance.Range(minMaxPositionZ.X, minMaxPositionZ.Y));
        StartCoroutine(UpdateClouds());
    }

    public override void DisableMovement() => StopAt(_defaultSpeed);

    public IEnumerator<Wait> UpdateClouds()
    {
        while (true)
        {
            foreach (var cloud in _clouds)
                MoveCloud(cloud);
            yield return Wait.EndOfFrame;
        }
    }

    public void MoveCloud(Transform cloud)
    {
        if (_cameraTransform.Position.X - cloud.Position.X > _cloudsSpawnRangeX)
            ReplaceCloud(cloud);
        Scroll(cloud);
    }

    public void ReplaceCloud(Transform cloud) => cloud.Position += new Vector3(2 * _cloudsSpawnRangeX, 0);
}
