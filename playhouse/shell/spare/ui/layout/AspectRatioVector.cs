namespace Playhouse.Shell;

/// <summary>A place or a size for one shape of the screen.</summary>
public sealed class AspectRatioVector : AspectRatioData<Vector2>;
