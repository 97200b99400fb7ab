using Playhouse.Core;

namespace Playhouse.Gameplay;

/// <summary>Asks for figures to be dressed. Each signal names a look and then one of its slots.</summary>
public sealed class SkinChannel : BaseChannel
{
    /// <summary>Dresses the own figure of every <see cref="SkinChangerProxy"/> that is switched on.</summary>
    public sealed class ChangeSkinByIdSignal : ASignal<IObjectIdentifier, IObjectIdentifier>;

    /// <summary>Dresses the given figure alone.</summary>
    public sealed class ChangeSkinByTargetSignal : ASignal<IObjectIdentifier, IObjectIdentifier, ISkinBehaviour>;
}
