namespace Playhouse.Services;

/// <summary>This app takes every test.</summary>
public sealed class CheckAbTestUsePossibilityQ7 : Component, ICheckAbTestUsePossibility
{
    public bool CanUseAbTest(AbTestProperty test) => true;
}
