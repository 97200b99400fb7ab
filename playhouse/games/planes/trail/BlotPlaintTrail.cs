using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A blot of paint that colors the trail of a plane which flies through it.</summary>
public sealed class BlotPlaintTrail : Component, ITriggerEnter
{
    /// <summary>The colors through which the trail goes while the paint lasts.</summary>
    internal Gradient paintColor = new();

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            Signals.Get<TrailColorChangeSignal>().Dispatch(paintColor);
    }
}
