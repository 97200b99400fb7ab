namespace Playhouse.Services;

/// <summary>What can be done with an account.</summary>
public enum AccountActionType
{
    None,
    SignIn,
    SignUp,
    SignOut,
    ForgotPassword,
    UpdatePassword,
    UpdateEmail,
}
