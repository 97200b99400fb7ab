namespace Playhouse.Services;

/// <summary>Has a say in which tests are taken. It sits on the object of the <see cref="AbTestsRecipient"/>.</summary>
public interface ICheckAbTestUsePossibility
{
    bool CanUseAbTest(AbTestProperty test);
}
