namespace Playhouse.Services;

/// <summary>The server's paths, below its address, and what is kept of its answers.</summary>
internal static class Constants
{
    public const string Ident = "user/ident";
    public const string CheckVersion = "user/checkVersion";
    public const string UserInfo = "user/info";
    public const string StoreState = "store/state";
    public const string ContentAssets = "store/addressableAssets";
    public const string CustomData = "store/getData";
    public const string CheckAction = "action/check";
    public const string InitAction = "action/init";
    public const string Login = "account/login";
    public const string SignUp = "account/signup";
    public const string Social = "account/social";
    public const string Logout = "account/logout";
    public const string Restore = "account/restore";
    public const string ChangeEmail = "account/changeEmail";

    // Keys of KelvoServerPrefs.
    public const string LastStoreDataKey = "last_store_data";
    public const string UserInfoKey = "user_info_json";
    public const string UserIdKey = "user_id";
    public const string DeviceIdKey = "device_id";
    public const string UserEmailKey = "user_email";
    public const string UserSignInKey = "user_sign_in";
    public const string ContentPathKey = "user_version_data_url";
    public const string CustomDataKeyPrefix = "custom-data-";

    /// <summary>The folder of the resources that stand in for answers which never came.</summary>
    public const string ResourceFolder = "KelvoData";
    public const string StoreDataResource = "StoreData";
}
