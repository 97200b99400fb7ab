using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A blot of paint that colours the trail of a plane which flies through it.</summary>
public sealed class BlotPlaintTrail : Component, ITriggerEnter
{
    /// <summary>The colours through which the trail goes while the paint lasts.</summary>
    internal Gradient paintColor = new();

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            Signals.Get<TrailColorChangeSignal>().Dispatch(paintColor);
    }
}
