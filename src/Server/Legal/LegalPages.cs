/*
 * Serves two pages of fixed text, the terms and the privacy notice, each in English and in
 * Spanish. Map ties each path to a handler that hands both versions to Write, and Write picks one
 * by the language of the call and passes it to WebPage. The texts are constants compiled into the
 * server, so no table is read for them and a new wording takes a new build.
 */
namespace Server;

/// <summary>What players agree to, and what this server keeps of them.</summary>
public sealed class LegalPages : Subject
{
    public override void Map(Routes routes)
    {
        // The handler runs at each request, so the same path can answer one caller in English and
        // the next in Spanish.
        routes.Page("/terms_of_service", call => Write(call, "Terms of service", terms, "Condiciones del servicio", termsInSpanish));
        routes.Page("/privacy_policy", call => Write(call, "Privacy policy", privacy, "Política de privacidad", privacyInSpanish));
    }

    /// <summary>
    /// Exactly "es" gets the Spanish pair; another value, such as "de" or an empty one, falls
    /// through to English. The Spanish branch also names its language to WebPage.Write, and the
    /// English one leaves that argument out.
    /// </summary>
    static string Write(Call call, string heading, string content, string spanishHeading, string spanishContent) =>
        call.Language == "es" ? WebPage.Write(spanishHeading, spanishContent, "es") : WebPage.Write(heading, content);

    /// <summary>
    /// This is markup, and Write hands it on unescaped: a literal "&lt;" or "&amp;" in the wording
    /// has to be written as an entity.
    /// </summary>
    const string terms =
        """
        <h2>The game</h2>
        <p>You may play it, alone or with others on this server, as often and as long as you like. It comes as it is, without a warranty.</p>
        <h2>Money</h2>
        <p>No money moves: the store is for trying out. Coins and other things in the game have no value outside it and can't be paid out.</p>
        <h2>Other players</h2>
        <p>Names and messages in clubs are read by others. Be kind, write nothing unlawful, and tell nobody's secrets. Club leaders may remove members, and whoever runs this server may remove names, messages and players.</p>
        <h2>This server</h2>
        <p>Somebody runs it for you and may change it or switch it off. What you play is also kept on your own device.</p>
        """;

    /// <summary>
    /// Follows the English terms heading by heading. Nothing compares the two, so a change to one
    /// has to be made by hand in the other.
    /// </summary>
    const string termsInSpanish =
        """
        <h2>El juego</h2>
        <p>Puedes jugar, a solas o con otras personas en este servidor, tanto y tan a menudo como quieras. Se ofrece tal como es, sin garantía.</p>
        <h2>Dinero</h2>
        <p>No se mueve dinero: la tienda es de prueba. Las monedas y demás cosas del juego no tienen valor fuera de él y no se pueden cobrar.</p>
        <h2>Otros jugadores</h2>
        <p>Los nombres y mensajes de los clubes los leen los demás. Sé amable, no escribas nada ilegal ni cuentes secretos ajenos. Los líderes de un club pueden expulsar a sus miembros, y quien lleva este servidor puede borrar nombres, mensajes y jugadores.</p>
        <h2>Este servidor</h2>
        <p>Alguien lo mantiene para ti, y puede cambiarlo o apagarlo. Lo que juegas se guarda también en tu propio dispositivo.</p>
        """;

    /// <summary>
    /// Describes what other classes store, such as the invitations and the call addresses kept with
    /// them. Whoever adds a table or column about players has to look here too, and then at the
    /// Spanish text.
    /// </summary>
    const string privacy =
        """
        <h2>What this server keeps</h2>
        <p>How far you are in the game, what you own there, your settings, and what you win in events. In clubs also your name there, your picture, your points and your messages. If you sign in by e-mail, your address. Who invited whom, with the network address from which an invitation was opened, for a day.</p>
        <h2>Who sees it</h2>
        <p>Other players see your name, picture, points and messages in clubs and contests. Whoever runs this server can see all that it keeps. It is sent to nobody else.</p>
        <h2>What stays on your device</h2>
        <p>Your saved game, what you write to the help desk, and notes on how the game is used, in the folder "analytics" of your saved game. You can delete them at any time.</p>
        <h2>Have it deleted</h2>
        <p>Ask whoever runs this server. If the game started it by itself, that is you: it lies in the folder "server" beside your saved game.</p>
        """;

    /// <summary>
    /// Mirrors the English notice. The folder names "analytics" and "server" stay untranslated,
    /// because players have to find them under these names on their disk.
    /// </summary>
    const string privacyInSpanish =
        """
        <h2>Qué guarda este servidor</h2>
        <p>Hasta dónde has llegado en el juego, lo que tienes en él, tus ajustes y lo que ganas en los eventos. En los clubes, además, tu nombre, tu imagen, tus puntos y tus mensajes. Si inicias sesión por correo, tu dirección. Quién invitó a quién, con la dirección de red desde la que se abrió la invitación, durante un día.</p>
        <h2>Quién lo ve</h2>
        <p>Los demás jugadores ven tu nombre, tu imagen, tus puntos y tus mensajes en clubes y concursos. Quien lleva este servidor puede ver todo lo que guarda. No se envía a nadie más.</p>
        <h2>Qué se queda en tu dispositivo</h2>
        <p>Tu partida, lo que escribes al servicio de ayuda y notas sobre el uso del juego, en la carpeta «analytics» de tu partida. Puedes borrarlas cuando quieras.</p>
        <h2>Cómo borrarlo</h2>
        <p>Pídeselo a quien lleva este servidor. Si el juego lo inició por sí mismo, eres tú: está en la carpeta «server», junto a tu partida.</p>
        """;
}
