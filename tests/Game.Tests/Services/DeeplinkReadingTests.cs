/*
 * Feeds links to DeeplinkComponent and checks what it takes from them: the scene, the gifts,
 * one-time keys and expiry. The constructor makes a fresh key pair and puts its public half into
 * the config, so tests can sign payloads themselves. TakeSigned and TakeUnsigned encode a payload
 * and pass it to Take, which brings the link through the queue and returns it as read. Gifts turns
 * its rewards into one line of text for comparing.
 */
using System.Security.Cryptography;

namespace Game.Tests;

public sealed class DeeplinkReadingTests : TitleWorld
{
    /// <summary>
    /// Encoded is Payload in Base64, with its padding escaped for use in a URL.
    /// </summary>
    const string Payload = """{"scene":"1"}""", Encoded = "eyJzY2VuZSI6IjEifQ%3D%3D";

    readonly DeeplinkComponent links;
    readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    public DeeplinkReadingTests()
    {
        Configs.appConfig.deeplinkScheme = "tandrel";
        Configs.appConfig.linkSignatureKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        links = new("", "");
    }

    /// <summary>Makes it the current link.</summary>
    DeeplinkPayload Take(string action)
    {
        links.ParseDeeplink(new(action), DeeplinkSource.PlainDeeplink);
        // Parsing merely queues a link; this makes it Current. It holds for expired links and
        // spent keys too, which are still dequeued but have lost their content.
        Assert.True(links.DequeueDeeplinkAction());
        var taken = links.Current;
        // A link stays current until it is consumed and flushed. Without this the next Take would
        // find the place occupied.
        links.Consumed = true;
        links.Flush();
        return taken;
    }

    /// <summary>
    /// The signature covers the plain payload, not its encoded form, and follows after a dot.
    /// </summary>
    DeeplinkPayload TakeSigned(string payload) => Take(DeeplinkAction.Base64ForUrlEncode(payload) + "." + LinkSignature.Make(payload, key));

    DeeplinkPayload TakeUnsigned(string payload) => Take(DeeplinkAction.Base64ForUrlEncode(payload));

    /// <summary>
    /// Missing gifts leave empty entries whose blanks are trimmed at the ends. A hint after rewards
    /// but without no-ads would keep two blanks before it.
    /// </summary>
    static string Gifts(DeeplinkPayload link) =>
        string.Join(' ', link.CurrentReward.Select(reward => $"{reward.Key}:{reward.Value}").Append(link.HasNoAds ? "no-ads" : "").Append(link.HasHint ? "hint" : "")).Trim();

    /// <summary>
    /// The scheme is matched without regard to case, but needs its slashes: "tandrel:" alone is not
    /// enough.
    /// </summary>
    [Theory]
    [InlineData("https://play.example/?utm=a&g=" + Encoded, true)]
    [InlineData("https://play.example/" + Encoded + "/?utm=a", true)]
    [InlineData("tandrel://" + Encoded, true)]
    [InlineData("TANDREL://" + Encoded + "/?utm=a", true)]
    [InlineData("https://play.example/", false)]
    [InlineData("other://" + Encoded, false)]
    [InlineData("tandrel:" + Encoded, false)]
    [InlineData("", false)]
    public void A_link_says_what_it_wants_by_its_query_its_path_or_its_host(string url, bool isKnown)
    {
        links.CheckForDeeplinkUrl(url, DeeplinkSource.Adjust);
        Assert.Equal(isKnown, links.DequeueDeeplinkAction());
        Assert.Equal(isKnown, links.Current.HasScene);
    }

    [Fact]
    public void In_an_envelope_a_parameter_comes_before_the_action()
    {
        var action = new DeeplinkAction("""{"identifier":"a1","action":"b3RoZXI%3D","parameters":{"g":"PAYLOAD"}}""".Replace("PAYLOAD", Encoded));
        Assert.Equal(("a1", Payload), (action.Identifier, action.DecodedAction));
    }

    /// <summary>
    /// Amounts may carry a thousands separator, "1,250" being 1250. Negative ones are dropped, and
    /// a negative no_ads_end takes the no_ads beside it along. Without a signature, none of these
    /// payloads gives anything.
    /// </summary>
    [Theory]
    [InlineData("""{"credits":250}""", "credits:250")]
    [InlineData("""{"credits":"1,250"}""", "credits:1250")]
    [InlineData("""{"credits":-250,"hint":-1}""", "")]
    [InlineData("""{"no_ads":1}""", "no-ads")]
    [InlineData("""{"no_ads":1,"no_ads_end":86400,"hint":1}""", "no_ads:86400 no-ads hint")]
    [InlineData("""{"no_ads":1,"no_ads_end":-5}""", "")]
    public void Only_signed_links_give_and_none_takes(string payload, string expected)
    {
        Assert.Equal(expected, Gifts(TakeSigned(payload)));
        Assert.Equal("", Gifts(TakeUnsigned(payload)));
    }

    [Fact]
    public void A_signature_holds_for_its_own_payload_and_key_alone()
    {
        var signature = LinkSignature.Make("""{"credits":1}""", key);
        Assert.Equal("", Gifts(Take(DeeplinkAction.Base64ForUrlEncode("""{"credits":9}""") + "." + signature)));
        // The key is looked up when a link is read, so emptying it now turns down a signature that
        // was valid before.
        Configs.appConfig.linkSignatureKey = "";
        Assert.Equal("", Gifts(TakeSigned("""{"credits":1}""")));
    }

    [Fact]
    public void A_one_time_key_counts_once_and_spends_no_other()
    {
        Assert.True(TakeSigned("""{"onetimekey":"k1","scene":1}""").HasScene);
        // "k" is contained in the stored "k1" and must still count as new, so keys are compared
        // whole.
        Assert.True(TakeSigned("""{"onetimekey":"k","scene":1}""").HasScene);
        Assert.False(TakeSigned("""{"onetimekey":"k1","scene":1}""").HasScene);
        Assert.Equal(",k1,k", Preferences.GetText("onetimekeys"));
    }

    [Fact]
    public void An_unsigned_link_leaves_the_key_to_the_gift()
    {
        const string payload = """{"onetimekey":"k","credits":50,"scene":1}""";
        Assert.True(TakeUnsigned(payload).HasScene);
        // Unsigned use is remembered as well, but apart from signed use: the repeated scene is
        // refused while the credits can still be claimed once.
        Assert.False(TakeUnsigned(payload).HasScene);
        Assert.Equal("credits:50", Gifts(TakeSigned(payload)));
        Assert.Equal("", Gifts(TakeSigned(payload)));
    }

    [Theory]
    [InlineData("1", false)]
    [InlineData("99999999999", true)]
    public void A_link_may_expire(string end, bool holds) => Assert.Equal(holds, TakeUnsigned($$"""{"expires":{{end}},"scene":1}""").HasScene);

    [Fact]
    public void One_link_at_a_time_is_current_and_twins_count_once()
    {
        links.ParseDeeplink(new(Encoded), DeeplinkSource.PlainDeeplink);
        links.ParseDeeplink(new(DeeplinkAction.Base64ForUrlEncode("""{"url":"x"}""")), DeeplinkSource.PlainDeeplink);
        Assert.True(links.DequeueDeeplinkAction());
        // The first link is still current, so no other can take its place.
        Assert.False(links.DequeueDeeplinkAction());
        links.Consumed = true;
        Assert.False(links.HasWaiting);
    }

    public override void Dispose()
    {
        key.Dispose();
        base.Dispose();
    }
}
