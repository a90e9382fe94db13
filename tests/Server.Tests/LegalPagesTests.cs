/*
 * Fetches the legal pages with a plain HTTP client, without a player's secret, and finds the
 * language by the heading.
 */
namespace Server.Tests;

/// <summary>What the game asks players to agree to can be read.</summary>
public sealed class LegalPagesTests : ServerWorld
{
    [Theory]
    [InlineData("en-GB,en;q=0.9", "Terms of service", "Privacy policy")]
    [InlineData("es-MX", "Condiciones del servicio", "Política de privacidad")]
    public async Task The_links_of_the_game_lead_to_them(string language, string terms, string privacy)
    {
        Sync();
        using var browser = new HttpClient();
        browser.DefaultRequestHeaders.Add("Accept-Language", language);
        Assert.Contains($"<h1>{terms}</h1>", await browser.GetStringAsync(PublicPage.Terms));
        // The page writes í as a numeric entity, so Política is expected as Pol&#237;tica; the
        // English heading has no such letter and stays as it is.
        Assert.Contains($"<h1>{privacy}</h1>".Replace("í", "&#237;"), await browser.GetStringAsync(PublicPage.Privacy));
    }
}
