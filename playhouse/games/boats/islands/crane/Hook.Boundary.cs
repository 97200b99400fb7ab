namespace Playhouse.Games.Boats;

public sealed partial class Hook
{
    /// <summary>Where a finger can drag the hook: from its rest place until its first frame, and in the world from then on.</summary>
    internal sealed class Boundary
    {
        public float minX = -8.3f;
        public float maxX = 6;
        public float minY = -4;
        public float maxY = 2.5f;
    }
}
