namespace Playhouse.Services;

/// <summary>Lets only devices take a test that have certain variants of another.</summary>
/// <param name="DependentAbTestId">The other test's index in the configuration.</param>
/// <param name="DependentAbTestVariantId">A bit for each of its variants that will do.</param>
public readonly record struct DependentProperty(bool IsDepend, int DependentAbTestId, int DependentAbTestVariantId)
{
    public bool Allows(int variant) => (DependentAbTestVariantId & (1 << variant)) != 0;
}
