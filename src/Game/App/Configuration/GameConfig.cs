/*
 * Holds plain values without logic, which AppConfigs.Fill sets from the gameConfig record of the
 * title's JSON. A field that the record leaves out keeps the initial value given here. Several of
 * those are only labels, such as "twitterViralText", so a title that shares texts must bring its
 * own or players would see the label.
 */
namespace Game;

/// <summary>A title's public pages, sharing texts and optional looks.</summary>
public class GameConfig
{
    public string vip_email = "VIP Support Email";
    public string termsOfServiceURL = "https://www.brightmoor.example/terms_of_service";
    public string privacyPolicyUrl = "https://www.brightmoor.example/privacy_policy";
    public string facebookRecommenderUrl = "Redirect Url for Recommend (facebook)";
    public string recommenderUrl = "Redirect Url for Recommend";
    public string adjustInviteUrl = "https://invite.brightmoor.example/";
    public string twitterInviteURL = "defualtURL";
    public string facebookViralText = "facebookViralText";
    public string twitterViralText = "twitterViralText";
    public string pinterestViralText = "pinterestViralText";
    public string smsViralText = "smsViralText";
    public string emailSubjectViralText = "emailSubjectViralText";
    public string emailBodyViralText = "emailBodyViralText";
    public string appIndexDescription = "";
    public bool socialEnabled;
    public bool themesEnabled;
    public Themes[] allowedThemes = [Themes.Skeuomorphic];
}
