namespace Playhouse.Gameplay;

/// <summary>The celebration, which waits out of sight until the game is won.</summary>
internal sealed class FinalParticlesController : SoleComponent<FinalParticlesController>
{
    internal readonly SceneEvent _begun = new();

    protected override void OnWake()
    {
        PublishIfFirst();
        SceneObject.Active = false;
    }

    public void EnableRaccon()
    {
        if (SceneObject.Active)
            return;
        SceneObject.Active = true;
        _begun.Raise();
    }
}
